/*
 * Holds the content of the welcome slides, in the order in which they are shown.
 */
import { WelcomeAllInOne } from '@/assets/pictures/WelcomeAllInOne';
import { WelcomeSales } from '@/assets/pictures/WelcomeSales';
import { WelcomeWebsite } from '@/assets/pictures/WelcomeWebsite';

/**
 * `Picture` is the component itself, not an element, as the page gives it its size. The titles
 * must differ, since they are used as keys.
 */
export const slides = [
  {
    title: 'Create Your Business Website',
    text: 'Sign up to create your free business website, display products and start selling online!',
    Picture: WelcomeWebsite,
  },
  {
    title: 'Everything Your Business\nNeeds In One App',
    text: 'Manage your physical and online store easily with the Zavlo app.',
    Picture: WelcomeAllInOne,
  },
  {
    title: 'Manage Sales Like A Business Guru',
    text: 'Record sales and manage orders from all sources on the app.',
    Picture: WelcomeSales,
  },
];
