import { ContentTerm } from '@core/data/records';

/** What stands on cards. */
export type CardBlock = 'products' | 'hotels' | 'services' | 'posts';
/**
 * The forms in which a section shows what it holds. A single post is the title alone, which leads to the one
 * post that the section stands for.
 */
export type Block = CardBlock | 'gallery' | 'titles' | 'web-pages' | 'categories' | 'single-post';

/** By the group of the template that shows a section's posts. Those of all other groups look alike. */
const blocksByGroup = new Map<string, Block>([
  ['2', 'gallery'],
  ['7', 'gallery'],
  ['13', 'products'],
  ['15', 'products'],
  ['24', 'web-pages'],
  ['36', 'hotels'],
  ['37', 'services'],
]);
/** The group of what a storefront has no place for. */
const hiddenGroup = '4';
const categoryTemplates = ['home-3', 'home-3-2', 'digital-product-list'];

/** What a section shows, in this order. */
export function blocksOf(section: ContentTerm, { hasServices }: { hasServices: boolean }): Block[] {
  const { name = '' } = section.term_template ?? {};
  const isCategory = Number(section.content_type_id) === 2 && categoryTemplates.includes(name);
  const blocks = [blockOfPosts(section, hasServices), isCategory ? 'categories' : undefined];
  return blocks.filter((block) => block !== undefined) as Block[];
}

function blockOfPosts(section: ContentTerm, hasServices: boolean): Block | undefined {
  const group = String(section.term_template?.post_template_group_id || '');
  const type = Number(section.content_type_id);
  const block = blocksByGroup.get(group);
  if (block && (block !== 'services' || hasServices)) {
    if (type !== 3) return block;
    return block === 'gallery' || block === 'web-pages' ? undefined : 'single-post';
  }
  if (!group || group === hiddenGroup || type !== 1) return undefined;
  return Number(section.post_template_id) === 3 ? 'titles' : 'posts';
}
