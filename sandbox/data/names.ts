/*
 * Gives sample records their people, phone numbers and places. Names and numbers are drawn through
 * choices from the record's name, so the same record has the same person wherever it is asked for,
 * and nothing needs to be stored.
 */
import { choices } from './values';

const firstNames = [
  'Adaeze',
  'Adebayo',
  'Aisha',
  'Amina',
  'Bolanle',
  'Bukola',
  'Chidinma',
  'Chinedu',
  'Chukwuemeka',
  'Damilola',
  'Ebuka',
  'Efe',
  'Emeka',
  'Folake',
  'Funmilayo',
  'Gbenga',
  'Halima',
  'Ibrahim',
  'Ifeoma',
  'Ikechukwu',
  'Jide',
  'Kelechi',
  'Kemi',
  'Lola',
  'Musa',
  'Ngozi',
  'Nkechi',
  'Obinna',
  'Oluwaseunfunmi',
  'Osagie',
  'Rukayat',
  'Sade',
  'Segun',
  'Temitope',
  'Tunde',
  'Uche',
  'Yetunde',
  'Yusuf',
  'Zainab',
  'Zubairu',
];
const lastNames = [
  'Abdullahi',
  'Abiola',
  'Adeleke',
  'Adeyemi',
  'Afolabi',
  'Ajayi',
  'Akpan',
  'Balogun',
  'Bassey',
  'Bello',
  'Danjuma',
  'Edet',
  'Egwu',
  'Eze',
  'Fashola',
  'Garba',
  'Ibe',
  'Igwe',
  'Iheanacho',
  'Lawal',
  'Madu',
  'Mohammed',
  'Nnamdi-Okonkwo',
  'Nwachukwu',
  'Nwosu',
  'Obi',
  'Odukoya',
  'Ogunbanjo-Adebisi',
  'Ojo',
  'Okafor',
  'Okeke',
  'Okoro',
  'Oladipo',
  'Onyeka',
  'Osei',
  'Oyelaran',
  'Sanusi',
  'Tijani',
  'Udo',
  'Umeh',
];

/** Of a record such as "customer 12". */
export function personName(record: string) {
  // Forty first and forty last names make 1600 pairs, so in a large shop several customers share a
  // full name: it cannot serve as a key. The draw depends on the length of each list, so adding or
  // removing a name renames many records.
  const { pick } = choices(record);
  const first_name = pick('first name', firstNames);
  const last_name = pick('last name', lastNames);
  return { first_name, last_name, name: `${first_name} ${last_name}` };
}

export function phoneNumber(record: string) {
  const { pick, between } = choices(record);
  // A zero, three digits of network and seven more make eleven digits. The lower bound of
  // 1,000,000 keeps the last part at seven digits without padding. Nothing prevents two records
  // from drawing the same number.
  return `0${pick('network', ['803', '806', '810', '813', '902', '705'])}${between('phone', 1_000_000, 9_999_999)}`;
}

/**
 * City, state and street stand together so that one draw yields an address whose parts belong to
 * each other.
 */
export const places = [
  { city: 'Ikeja', state: 'Lagos', street: '14 Allen Avenue' },
  { city: 'Surulere', state: 'Lagos', street: '7 Bode Thomas Street' },
  { city: 'Lekki', state: 'Lagos', street: 'Block 12, Plot 4, Admiralty Way, beside the filling station' },
  { city: 'Wuse 2', state: 'FCT', street: '33 Aminu Kano Crescent' },
  { city: 'Port Harcourt', state: 'Rivers', street: '5 Aba Road' },
  { city: 'Ibadan', state: 'Oyo', street: '21 Ring Road' },
  { city: 'Kano', state: 'Kano', street: '9 Zoo Road' },
  { city: 'Enugu', state: 'Enugu', street: '2 Ogui Road' },
] as const;
