/** What the merchant reads of something that can't be done, for `showAlert`. */
export interface Warning {
  title: string;
  desc: string;
}
