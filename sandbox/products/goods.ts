/** What the sample shops sell: `[name, price in naira, sizes]`. Each comes in every colour. */
const clothes = ['S', 'M', 'L', 'XL'];
/**
 * Sizes are text, since they become the names of variations as they stand.
 */
const shoes = ['39', '41', '43'];
/**
 * The place in this list decides which product gets which item, so inserting or moving a row
 * changes the samples behind existing ids. An item without sizes has no variations and keeps its
 * stock itself. The word "yards" in a name makes its unit a pack.
 */
export const goods: readonly (readonly [string, number, (readonly string[])?])[] = [
  ['Ankara Maxi Dress', 28_500, clothes], ['Adire Kaftan', 32_000, clothes], ['Boubou Gown', 41_000], ['Wrap Skirt', 14_500, clothes],
  ['Peplum Blouse', 12_000, clothes], ['Kimono Jacket', 19_500], ['Lace Gown', 85_000, clothes], ['Jumpsuit', 26_000, clothes],
  ['Agbada Set', 145_000, clothes], ['Senator Kaftan', 55_000, clothes], ['Dashiki Shirt', 11_500, clothes], ['Isiagu Top', 38_000, clothes],
  ['Linen Shirt', 16_500, clothes], ['Buba and Sokoto', 47_500], ['Ankara Fabric (6 yards)', 12_500], ['Adire Fabric (5 yards)', 9_500],
  ['Aso Oke (10 yards)', 95_000], ['Cord Lace (5 yards)', 62_000], ['Guinea Brocade (10 yards)', 54_000], ['Velvet (5 yards)', 31_000],
  ['Gele Headtie', 7_500], ['Fila Cap', 5_500], ['Silk Scarf', 8_800], ['Beaded Necklace', 15_000], ['Coral Bead Set', 120_000],
  ['Waist Beads', 2_500], ['Drop Earrings', 4_200], ['Hand Fan', 6_000], ['Raffia Tote Bag', 13_500], ['Leather Clutch', 22_000],
  ['Crossbody Bag', 24_500], ['Travel Duffel', 58_000], ['Leather Slippers', 17_500, shoes], ['Ankara Sneakers', 27_000, shoes],
  ['Strappy Sandals', 21_000, shoes], ['Suede Loafers', 36_500, shoes], ['Throw Pillow', 6_800], ['Table Runner', 8_200],
  ['Baby Romper', 7_900, ['3 months', '6 months']],
  ['Hand-woven Aso Oke Family Bundle with matching Gele and Fila (made to order, ready in two weeks)', 1_250_000],
];

/**
 * The order counts, as data.ts picks a colour by its place. From one round of the goods to the
 * next, an item moves on by 7 times the number of goods plus 1: 281 for 40 goods, which is 6
 * places among 25 colours. As 6 and 25 share no factor, the item meets every colour. With 42 goods
 * the step would be 20, and it would meet only five.
 */
export const colours = {
  Indigo: '#3F51A3', Emerald: '#1E8A5F', Sunset: '#E2703A', Wine: '#8C2F45', Mustard: '#D9A21B', Teal: '#1F8A94', Coral: '#E8695F', Olive: '#7C8440',
  Plum: '#7A3E74', Charcoal: '#4A4F57', Sky: '#5BA3D0', Rust: '#B4532A', Ivory: '#D8CDB4', Rose: '#D67A94', Lilac: '#A58BC9', Cobalt: '#2456B5',
  Mint: '#6DBB9A', Chocolate: '#6B4630', Peach: '#EBA581', Navy: '#26365E', Lemon: '#D6C333', Burgundy: '#6E2036', Sand: '#C2A77D', Turquoise: '#33AFA9',
  Black: '#2B2B30',
};

/** The pictures of one product. */
export const looks = ['front', 'back', 'detail'];
