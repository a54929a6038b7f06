interface Picture {
  fields?: { file?: { url?: string } };
}

/** An article of the maker's blog as the content service holds it; any field may be missing. */
export interface BlogEntry {
  sys?: { createdAt?: string };
  fields?: {
    title?: string;
    /** The last part of its address on the blog. */
    slug?: string;
    tags?: string[];
    /** Without fields of its own when the picture was deleted. */
    featuredImage?: Picture;
  };
}
