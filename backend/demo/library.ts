import * as books from './books';
import * as films from './films';
import * as galleries from './galleries';
import * as people from './people';
import * as places from './places';
import * as sounds from './sounds';

const shelves = [galleries, books, sounds, films, people, places];

/** What there is to look at, to read and to hear, besides the articles. */
export const libraryTerms = Object.assign({}, ...shelves.map(({ terms }) => terms)) as typeof books.terms;
export const libraryPosts = Object.assign({}, ...shelves.map(({ posts }) => posts)) as typeof books.posts;
