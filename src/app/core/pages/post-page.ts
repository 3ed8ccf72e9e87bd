import { computed, Directive, Signal } from '@angular/core';
import { PageType } from '@core/backend/func-page-loader';
import { getPostMeta } from '@core/data/meta';
import { CommentEntry, ContentPost, LikeEntry, PostResponse, VoteEntry } from '@core/data/records';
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
  protected override readonly about = ['post'] as const;

  /** Whether readers may vote for posts that have the vote switched on. */
  protected readonly hasVote: boolean = false;

  protected readonly post = computed(() => this.answer()?.post);
  readonly title = computed(() => this.post()?.title ?? '');
  protected readonly img = computed(() => this.post()?.featured_image_path ?? '');
  /** The post that readers talk about: a language version is discussed together with its base post. */
  protected readonly discussed: Signal<ContentPost | undefined> = computed(
    () => this.post()?.post ?? this.post(),
  );
  readonly opinions = computed(() => opinionsOf(this.post(), this.discussed(), this.hasVote));

  protected override menuPlace() {
    const post = this.post();
    return post ? { id: post.post_id || post.id, featureType: post.feature_type } : this.addressed;
  }
}

function opinionsOf(
  post: ContentPost | undefined,
  source: ContentPost | undefined,
  hasVote: boolean,
): Opinions {
  return {
    is_comment_enabled: source?.comment_status ?? 0,
    comments: source?.comment ?? [],
    comment_count: source?.comment_count ?? 0,
    likes: source?.like ?? [],
    like_count: source?.like_count ?? 0,
    is_vote_enabled: hasVote ? getPostMeta(post?.post_meta, 'is_vote_enabled') : 'NO',
    votes: source?.vote ?? [],
  };
}
