import { Component, Prop, h } from '@stencil/core';

/** A card of a list that loads. */
@Component({ tag: 'lx-skeleton-loader', styleUrl: 'lx-skeleton-loader.scss', shadow: true })
export class LxSkeletonLoader {
  /** Space around the content. */
  @Prop() padding?: boolean;
  /** What stands at the foot: "policy" for two lines, "claim" for a line and the course of a claim; one line otherwise. */
  @Prop() detailType = '';

  private renderCourse() {
    return (
      <div class="course">
        <i />
        <b />
        <i />
        <b />
        <i />
        <b />
        <i />
      </div>
    );
  }

  render() {
    return (
      <div class={{ card: true, padded: !!this.padding }} aria-hidden="true">
        <lx-avatar-skeleton />
        <div class={`lines ${this.detailType}`}>
          <lx-label-skeleton class="title" />
          <lx-badge-skeleton />
          <lx-label-skeleton class="detail" />
          {this.detailType === 'policy' && <lx-label-skeleton class="second" />}
          {this.detailType === 'claim' && this.renderCourse()}
        </div>
      </div>
    );
  }
}
