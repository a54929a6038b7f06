/** A theme of the website as the back end sends it. One that the shop has bought keeps its id. */
export interface StorefrontTheme {
  id: number;
  name?: string | null;
  /** That of the theme which every shop has is the product's name, in any letter case. */
  slug?: string | null;
  preview_image?: string | null;
  /** In naira. */
  price?: number | string | null;
  category?: string | null;
  features?: string[] | null;
  /** Whether the website shows it. */
  active?: boolean;
  has_purchased?: boolean;
}
