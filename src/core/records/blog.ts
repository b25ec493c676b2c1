export interface BlogArticleDetail {
  /** The last segment of the article's address. */
  name: string;
  title: string;
  excerpt: string;
  /** HTML. */
  content: string | null;
  featuredPhoto: string;
}

export interface BlogArticle {
  id: number | string;
  lastEditDate: string | null;
  /** The first is in the language asked for. */
  details: BlogArticleDetail[];
}

export interface BlogCategory {
  details?: { name: string; slug: string }[];
}
