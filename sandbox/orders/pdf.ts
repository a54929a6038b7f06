/** A page with some lines of text, as a PDF document. */
export function pdf(lines: readonly string[]): string {
  // The naira sign must go first, or the next step would make it a question mark. With only ASCII
  // left, string lengths equal byte counts, as the offsets below need.
  const plain = (line: string) =>
    line
      .replaceAll('₦', 'NGN ')
      .replace(/[^ -~]/g, '?')
      .replace(/[\\()]/g, '\\$&');
  const text = `BT /F1 14 Tf 18 TL 50 780 Td ${lines.map((line) => `(${plain(line)}) Tj T*`).join(' ')} ET`;
  const objects = [
    '<</Type/Catalog/Pages 2 0 R>>',
    '<</Type/Pages/Kids[3 0 R]/Count 1>>',
    '<</Type/Page/Parent 2 0 R/MediaBox[0 0 595 842]/Contents 4 0 R/Resources<</Font<</F1 5 0 R>>>>>>',
    `<</Length ${text.length}>>stream\n${text}\nendstream`,
    '<</Type/Font/Subtype/Type1/BaseFont/Helvetica>>',
  ];
  let document = '%PDF-1.4\n';
  // An object's place is the length before it is added, so the table points at its first byte.
  const places = objects.map((object, index) => {
    const place = document.length;
    document += `${index + 1} 0 obj${object}endobj\n`;
    return `${String(place).padStart(10, '0')} 00000 n \n`;
  });
  const count = objects.length + 1;
  const table = `xref\n0 ${count}\n0000000000 65535 f \n${places.join('')}`;
  // The table is not part of document, whose length is therefore where xref starts.
  return `${document}${table}trailer<</Size ${count}/Root 1 0 R>>\nstartxref\n${document.length}\n%%EOF`;
}
