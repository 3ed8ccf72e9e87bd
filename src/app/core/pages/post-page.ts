import { computed, Directive } from '@angular/core';
import { PageType } from '@core/backend/func-page-loader';
import { toList, toNumber } from '@core/data/json';
import { getMetaArray, getPostMeta } from '@core/data/meta';
import { CommentEntry, ContentPost, Id, LikeEntry, PostResponse, VoteEntry } from '@core/data/records';
import { ContentPage } from './content-page';

/** What readers have said about a post, for the comment section. */
export interface Opinions {
  is_comment_enabled: number;
  comments: CommentEntry[];
  comment_count: number;
  likes: LikeEntry[];
  like_count: number;
  is_vote_enabled?: string;
  votes: VoteEntry[];
}

/** A single post. */
@Directive()
export abstract class PostPage extends ContentPage<PostResponse> {
  protected override readonly pageType: PageType = 'post';
  protected override readonly needsId = true;
  protected override readonly about = ['post'] as const;
  protected override readonly isForAll: ContentPage<PostResponse>['isForAll'] = true;

  /** Whether readers may vote for posts that have the vote switched on. */
  protected readonly hasVote: boolean = false;
  /** Whether each language version has readers of its own. Elsewhere all talk about the base post. */
  protected readonly hasOwnReaders: boolean = false;

  /** Whether the page goes on with the id of the base post, once that is known. */
  protected readonly goesByBase: boolean = false;

  protected readonly post = computed(() => this.answer()?.post);
  readonly postId = computed(() => {
    const post = this.goesByBase ? this.post() : undefined;
    return post?.post_id || post?.id || this.id;
  });
  readonly title = computed(() => this.post()?.title ?? '');
  protected readonly img = computed(() => this.post()?.featured_image_path ?? '');
  /** The featured picture, then the others that some posts have. */
  protected readonly image_list = computed(() => [
    this.img(),
    ...getMetaArray(this.post()?.post_meta, 'image_list').map(({ value }) => value),
  ]);
  readonly opinions = computed(() => {
    const post = this.post();
    const discussed = (!this.hasOwnReaders && post?.post) || post;
    return opinionsOf(discussed, this.hasVote ? getPostMeta(post?.post_meta, 'is_vote_enabled') : 'NO');
  });

  protected override askedFor(): Id {
    return this.postId();
  }

  protected override menuPlace() {
    const post = this.post();
    return post ? { id: post.post_id || post.id, featureType: post.feature_type } : this.addressed;
  }
}

function opinionsOf(post: ContentPost | undefined, is_vote_enabled: string | undefined): Opinions {
  return {
    is_comment_enabled: toNumber(post?.comment_status) ?? 0,
    comments: toList(post?.comment),
    comment_count: toNumber(post?.comment_count) ?? 0,
    likes: toList(post?.like),
    like_count: toNumber(post?.like_count) ?? 0,
    is_vote_enabled,
    votes: toList(post?.vote),
  };
}
