import type { TextInputProps } from 'react-native';

type Hints = Pick<TextInputProps, 'keyboardType' | 'autoCapitalize' | 'autoCorrect' | 'autoComplete'>;

/** What the keyboard is told about the text wanted. It checks nothing. */
const hints = {
  email: { keyboardType: 'email-address', autoCapitalize: 'none', autoCorrect: false, autoComplete: 'email' },
  password: { autoCapitalize: 'none', autoCorrect: false, autoComplete: 'password' },
  name: { autoCorrect: false },
  digits: { keyboardType: 'phone-pad' },
  textName: { autoCapitalize: 'words', autoCorrect: false, autoComplete: 'name' },
  textUsername: { autoCapitalize: 'none', autoCorrect: false, autoComplete: 'username' },
  textCapWords: { autoCapitalize: 'words' },
  textCapCharacters: { autoCapitalize: 'characters' },
  textAddress: { autoComplete: 'street-address' },
  zip: { keyboardType: 'number-pad', autoComplete: 'postal-code' },
  phone: { keyboardType: 'phone-pad', autoComplete: 'tel' },
  number: { keyboardType: 'number-pad' },
  /** For a number that neither the keyboard nor the phone may remember, such as one that proves who somebody is. */
  secretNumber: { keyboardType: 'number-pad', autoCorrect: false, autoComplete: 'off' },
  numberDecimal: { keyboardType: 'numeric' },
  percentage: { keyboardType: 'numeric' },
} satisfies Record<string, Hints>;

export type InputType = keyof typeof hints;

export const hintsFor = (type: InputType | undefined): Hints => (type ? hints[type] : {});
