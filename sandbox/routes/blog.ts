/*
 * Serves the blog's categories, a filtered and paged list of articles, single articles by name,
 * and an HTML page of product updates. The article routes read from articlesIn for the language
 * asked for, while the updates page is built from the fixed UPDATES.
 */
import { articlesIn, categoriesIn } from '../data/articles';
import { daysAgo } from '../data/time';
import { photoUrl } from '../media/pictureUrls';
import { pageResponse } from '../media/responses';
import { type Call, get, refuse } from '../server';

const UPDATES = [
  ['Compare your favourites', 'Put two listings side by side and see which one leads.', 'blog'],
  ['Talk to Ilvar', 'Our assistant now listens and answers aloud.', 'ilvar'],
];

function updatesPage(call: Call) {
  // The index spaces the posts 30 days apart, at 9 and 39 days ago, and also picks each one's
  // photo.
  const posts = UPDATES.map(
    ([title, text, path], index) => `<article class="post" style="padding:8px 0 24px;border-bottom:1px solid">
      <p class="postDate">${daysAgo(9 + index * 30).slice(0, 10)} · <span class="category">New</span></p>
      <h2 class="postTitle">${title}</h2>
      <img src="${photoUrl(call.settings, 'interior', index)}" width="100%" alt=""><p>${text}</p>
      <a class="postAction" href="${call.origins.site}/en/${path}">Open the ${path} page</a></article>`,
  );
  return pageResponse(
    'What is new',
    `<div class="header">Sign up for updates</div><div class="streamContent">${posts.join('')}</div>`,
  );
}

export const blogRoutes = [
  get('apiV3Url', '/blog/category/listv2', ({ query }) => ({ data: categoriesIn(query.number('language')) })),

  get('apiV3Url', '/blog/listv2', (call) => {
    const { query } = call;
    const [page, take, category] = [query.number('activePageNumber'), query.number('take'), query.text('category')];
    const term = query.optionalText('term')?.toLowerCase() ?? '';
    // One and the same detail must fit both the category and the term. A category is matched as
    // the beginning of the article's name, and 'all' lifts that condition.
    const matching = articlesIn(query.number('language'), call).filter(({ details }) =>
      details.some(
        ({ name, title }) => (category === 'all' || name.startsWith(category)) && title.toLowerCase().includes(term),
      ),
    );
    // Pages count from 1: page 2 with a take of 10 is slice(10, 20). totalCount is taken before
    // the cut, so it covers the other pages too.
    return { data: matching.slice((page - 1) * take, page * take), totalCount: matching.length };
  }),

  get('apiV3Url', '/blog/detailv2', (call) => {
    const name = call.query.text('name');
    const articles = articlesIn(call.query.number('language'), call);
    return articles.find(({ details }) => details[0]?.name === name) ?? refuse(404, 'There is no such article.');
  }),

  get('updatesPageUrl', '/:language', updatesPage),
];
