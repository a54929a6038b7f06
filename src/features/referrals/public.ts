export { HomeScreenReferrals } from './card/HomeScreenReferrals';
export { ReferralPopUp } from './popUp/ReferralPopUp';
