import { endpoints } from '@/core/endpoints';
import { get, withQuery } from '@/core/http';
import type { BlogArticle, BlogCategory } from '@/core/records/blog';
import type { Page } from '@/core/requests';
import type { Languages } from '@/locales';

const PAGE_SIZE = 30;

export interface BlogQuery {
  category: string;
  language: Languages;
  term: string;
}

export async function getBlog(
  page: number,
  { category, language, term }: BlogQuery,
  signal: AbortSignal,
): Promise<Page<BlogArticle> | null> {
  const query = { activePageNumber: page, category, language, take: PAGE_SIZE, term: term || undefined };
  const answer = await get<{ data?: BlogArticle[]; totalCount: number }>(withQuery(endpoints.blog.list, query), {
    useCache: true,
    signal,
  });
  return answer?.data ? { rows: answer.data, hasMore: page * PAGE_SIZE < answer.totalCount } : null;
}

export async function getCategoryList(language: Languages, signal: AbortSignal) {
  const answer = await get<{ data?: BlogCategory[] }>(withQuery(endpoints.blog.categoryList, { language }), {
    useCache: true,
    silent: true,
    signal,
  });
  const categories = answer?.data?.flatMap(({ details }) => details?.[0] ?? []);
  return categories?.map(({ name, slug }) => ({ label: name, value: slug })) ?? null;
}

export function getDetail(language: Languages, name: string, signal: AbortSignal) {
  return get<BlogArticle>(withQuery(endpoints.blog.detail, { language, name }), { useCache: true, signal });
}
