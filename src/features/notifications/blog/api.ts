import { endpoints } from '@/core/endpoints';
import { get, Method, withQuery } from '@/core/http';
import type { BlogArticle, BlogArticleDetail, BlogCategory } from '@/core/records/blog';
import type { Page } from '@/core/requests';
import { responseCache } from '@/core/storage';
import type { Languages } from '@/locales';

const PAGE_SIZE = 30;

export interface BlogQuery {
  category: string;
  language: Languages;
  term: string;
}

/** An article in the language asked for. */
export interface Article extends BlogArticleDetail, Pick<BlogArticle, 'lastEditDate'> {
  name: string;
}

/** Returns `null` for an article without a name, which can be neither opened nor shared. */
function toArticle(record: BlogArticle | null, askedName?: string): Article | null {
  const detail = record?.details?.[0];
  const name = detail?.name || askedName;
  return detail && name ? { ...detail, name, lastEditDate: record.lastEditDate } : null;
}

export async function getBlog(
  page: number,
  { category, language, term }: BlogQuery,
  signal: AbortSignal,
): Promise<Page<Article> | null> {
  const query = { activePageNumber: page, category, language, take: PAGE_SIZE, term: term || undefined };
  const answer = await get<{ data?: (BlogArticle | null)[] | null; totalCount?: number | null }>(
    withQuery(endpoints.blog.list, query),
    { useCache: true, signal, whenEmpty: {} },
  );
  if (!answer) return null;

  const sent = answer.data ?? [];
  const rows = sent.flatMap((record) => toArticle(record) ?? []).filter(({ title }) => title);
  const hasMore = answer.totalCount == null ? sent.length >= PAGE_SIZE : page * PAGE_SIZE < answer.totalCount;
  return { rows, hasMore: hasMore && rows.length > 0 };
}

export async function getCategoryList(language: Languages, signal: AbortSignal) {
  const answer = await get<{ data?: (BlogCategory | null)[] | null }>(
    withQuery(endpoints.blog.categoryList, { language }),
    { useCache: true, silent: true, signal, whenEmpty: {} },
  );
  if (!answer) return null;
  return (answer.data ?? []).flatMap((category) => {
    const { name, slug } = category?.details?.[0] ?? {};
    return name && slug ? { label: name, value: slug } : [];
  });
}

/** An answer without the article's texts is a failure. */
export async function getDetail(language: Languages, name: string, signal: AbortSignal): Promise<Article | null> {
  const url = withQuery(endpoints.blog.detail, { language, name });
  const article = toArticle(await get<BlogArticle>(url, { useCache: true, signal }), name);
  if (article?.title || article?.content) return article;
  // If the answer stayed in the cache, the user would get it again for a day, however often they try.
  responseCache.remove({ url, method: Method.GET });
  return null;
}
