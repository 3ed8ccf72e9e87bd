import { ContentPost, ContentTerm } from '@core/data/records';
import { categoryPages } from './category-pages';
import { categoryLink, pictureAction } from './links';
import { blocksOf } from './section-blocks';

type Type = 1 | 2 | 3;
const section = (content_type_id: Type, group: number | string | undefined, name = 'list', more = {}) =>
  ({ content_type_id, term_template: { name, post_template_group_id: group }, ...more }) as ContentTerm;

describe('a section', () => {
  it.each<[string, ContentTerm, string[], string[]?]>([
    ['pictures', section(1, 2), ['gallery']],
    ['pictures of terms', section(2, '7'), ['gallery']],
    ['one picture', section(3, 7), []],
    ['products', section(1, '13'), ['products']],
    ['products of terms', section(2, 15), ['products']],
    ['one product', section(3, 15), ['single-post']],
    ['hotels', section(1, 36), ['hotels']],
    ['services', section(1, 37), ['services'], ['posts']],
    ['one service', section(3, 37), ['single-post'], []],
    ['web pages', section(1, 24), ['web-pages']],
    ['one web page', section(3, 24), []],
    ['anything else', section(1, 1), ['posts']],
    ['anything else, by its titles', section(1, 99, 'list', { post_template_id: '3' }), ['titles']],
    ['terms of anything else', section(2, 1), []],
    ['what has no place here', section(1, 4), []],
    ['a group that nobody has heard of', section(1, 'constructor'), ['posts']],
    ['posts of no group', section(1, undefined), []],
    ['posts without a template', { content_type_id: 1 } as ContentTerm, []],
    ['categories', section(2, 1, 'home-3-2'), ['categories']],
    ['categories of products', section(2, 13, 'digital-product-list'), ['products', 'categories']],
    ['posts on a page for categories', section(1, 1, 'home-3'), ['posts']],
  ])('of %s', (_, term, blocks, withoutServices = blocks) => {
    expect(blocksOf(term, { hasServices: true })).toEqual(blocks);
    expect(blocksOf(term, { hasServices: false })).toEqual(withoutServices);
  });
});

describe('a category', () => {
  const posts = { 9: { id: 70, title: '', post_template: { name: 'article-detail-1' } } };
  const own = { term_template: { name: 'home-3' }, post_template_name: 'book-list-1' };

  it.each<[string, Partial<ContentTerm>, unknown, unknown?]>([
    ['of posts', { id: 8, content_type_id: 1, ...own }, ['/', 'home-3', 8], ['/', 'book-list-1', 8]],
    ['of terms', { id: 8, content_type_id: 2, ...own }, ['/', 'home-3', 8], ['/', 'book-list-1', 8]],
    [
      'with its page in the other place',
      { id: 8, content_type_id: 1, post_template: { name: 'file-list-1' } },
      undefined,
      ['/', 'file-list-1', 8],
    ],
    ['for a single post', { id: 9, content_type_id: 3, ...own }, ['/', 'article-detail-1', 70]],
    ['for a post that is not there', { id: 8, content_type_id: 3, ...own }, undefined],
    ['that only says something', { id: -5, content_type_id: 1, ...own }, undefined],
  ])('%s', (_, category, link, digital = link) => {
    const linkIn = (page: string) => categoryLink(category as ContentTerm, section(2, 1, page), posts);
    expect(linkIn('home-3')).toEqual(link);
    expect(linkIn('digital-product-list')).toEqual(digital);
  });

  it.each([
    ['tiles', undefined, 6, [6], undefined],
    ['tiles', 'NO', 7, [6], 'below'],
    ['tiles', 'YES', 7, [7], undefined],
    ['tiles', 'maybe', 7, [], undefined],
    ['pages', 'YES', 8, [8], undefined],
    ['pages', undefined, 9, [8, 1], undefined],
    ['pages', undefined, 23, [8, 8, 7], undefined],
    ['pages', undefined, 24, [8, 8, 7], 'beside-title'],
  ] as const)('stands on %s (%s) among %d', (look, noLimit, count, sizes, more) => {
    const shown = categoryPages([...Array(count).keys()], look, noLimit);
    expect(shown.pages.map((page) => page.length)).toEqual(sizes);
    expect(shown.pages.flat()).toEqual([...shown.pages.flat().keys()]);
    expect(shown.more).toBe(more);
  });
});

describe('a picture leads', () => {
  const picture = (type?: string, value?: string) =>
    ({
      post_meta: [
        { key: 'actionlink_type', value: type },
        { key: 'actionlink_value', value },
      ],
    }) as unknown as ContentPost;

  it.each([
    ['/product-detail-1/42', 'product-detail-1', '42'],
    ['product-detail-1/42', 'product-detail-1', '42'],
    ['/search', 'search', undefined],
    ['search', 'search', undefined],
  ])('inside, by %s', (value, url, id) => {
    expect(pictureAction(picture('home_internal_link', value))).toEqual({
      action: 'push_page',
      data: { url, id },
    });
  });

  it('outside', () => {
    const url = 'https://a.example/b';
    expect(pictureAction(picture('home_external_link', url))).toEqual({ action: 'open_url', data: { url } });
  });

  it.each([
    ['home_internal_link', ''],
    ['home_internal_link', '/'],
    ['home_external_link', 'http://'],
    [undefined, undefined],
  ])('nowhere, by %s and %j', (type, value) => {
    expect(pictureAction(picture(type, value))).toBeUndefined();
  });
});
