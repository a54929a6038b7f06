/** Stands here until the banners are drawn. */
export const BannerHost = () => null;
