/*
 * Mounts a paged list and a note field in an overlay beneath a `Freeze`, loads a second page,
 * types, then freezes and thaws. Neither the rows nor the field may be lost on the way.
 */
import { useState } from 'react';
import { Overlay } from '@/components/overlays/Overlay';
import { TextInput } from '@/components/text/TextInput';
import { usePagedQuery } from '@/services/usePagedQuery';
import { field, run, screen, show, type } from '@/testing';
import { Freeze } from '@/platform/Freeze';

test('a screen that was frozen still has all pages of its list, and what was typed into its sheet', async () => {
  let freeze = (_isFrozen: boolean) => {};
  let list: { rows: { id: number }[]; loadMore?: () => void } | undefined;
  function Page() {
    list = usePagedQuery({
      queryKey: ['frozen'],
      pageSize: 1,
      // Each page answers with one row and names a next page, so a single `loadMore` after the
      // first load gives two rows.
      fetchPage: async (page = 1) => ({ data: [{ id: page }], current_page: page, next_page_url: 'next' }),
      pageOf: (answer) => answer,
    });
    return (
      <Overlay>
        <TextInput aria-label="Note" />
      </Overlay>
    );
  }
  function Covered() {
    const [isFrozen, setFrozen] = useState(false);
    freeze = setFrozen;
    return (
      <Freeze freeze={isFrozen}>
        <Page />
      </Freeze>
    );
  }
  await show(<Covered />);
  await run(() => list!.loadMore!());
  expect(list!.rows).toHaveLength(2);
  const sheet = field('Note');
  await type('Note', 'Ada');
  for (const isFrozen of [true, false]) await run(() => freeze(isFrozen));
  expect(list!.rows).toHaveLength(2);
  // Compared by identity: a remounted sheet would have another field, even under the same label.
  expect(screen.getByLabelText('Note')).toBe(sheet);
});
