import { choices } from './values';

const firstNames = [
  'Adaeze', 'Adebayo', 'Aisha', 'Amina', 'Bolanle', 'Bukola', 'Chidinma', 'Chinedu', 'Chukwuemeka', 'Damilola', 'Ebuka', 'Efe', 'Emeka',
  'Folake', 'Funmilayo', 'Gbenga', 'Halima', 'Ibrahim', 'Ifeoma', 'Ikechukwu', 'Jide', 'Kelechi', 'Kemi', 'Lola', 'Musa', 'Ngozi', 'Nkechi',
  'Obinna', 'Oluwaseunfunmi', 'Osagie', 'Rukayat', 'Sade', 'Segun', 'Temitope', 'Tunde', 'Uche', 'Yetunde', 'Yusuf', 'Zainab', 'Zubairu',
];
const lastNames = [
  'Abdullahi', 'Abiola', 'Adeleke', 'Adeyemi', 'Afolabi', 'Ajayi', 'Akpan', 'Balogun', 'Bassey', 'Bello', 'Danjuma', 'Edet', 'Egwu', 'Eze',
  'Fashola', 'Garba', 'Ibe', 'Igwe', 'Iheanacho', 'Lawal', 'Madu', 'Mohammed', 'Nnamdi-Okonkwo', 'Nwachukwu', 'Nwosu', 'Obi', 'Odukoya',
  'Ogunbanjo-Adebisi', 'Ojo', 'Okafor', 'Okeke', 'Okoro', 'Oladipo', 'Onyeka', 'Osei', 'Oyelaran', 'Sanusi', 'Tijani', 'Udo', 'Umeh',
];

export function personName(seed: number) {
  const { pick } = choices(seed);
  const first_name = pick(firstNames);
  const last_name = pick(lastNames);
  return { first_name, last_name, name: `${first_name} ${last_name}` };
}

export const phoneNumber = (seed: number) => `0${choices(seed).pick(['803', '806', '810', '813', '902', '705'])}${String(1_000_000 + ((seed * 7919) % 9_000_000))}`;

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
