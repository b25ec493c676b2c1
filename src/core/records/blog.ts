export interface BlogArticleDetail {
  /** The last segment of the article's address. */
  name?: string | null;
  title?: string | null;
  excerpt?: string | null;
  /** HTML. */
  content?: string | null;
  featuredPhoto?: string | null;
}

export interface BlogArticle {
  id?: number | string | null;
  lastEditDate?: string | null;
  /** The first is in the language asked for. */
  details?: (BlogArticleDetail | null)[] | null;
}

export interface BlogCategory {
  details?: ({ name?: string | null; slug?: string | null } | null)[] | null;
}
