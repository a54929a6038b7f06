export interface Screens {
  open: (route: string, params?: object) => void;
  /** The route that has focus. */
  current: () => string | undefined;
  /** What the phone's own back button does where no screen says otherwise. */
  goBack: () => void;
}

/** On phones, links and pushes are the only way in from outside. */
export const offerScreens = (_screens: Screens) => {};
