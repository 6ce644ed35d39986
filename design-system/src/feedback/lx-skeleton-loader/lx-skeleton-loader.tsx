import { Component, Prop, h } from '@stencil/core';

/** Placeholder for a list card that is loading. */
@Component({ tag: 'lx-skeleton-loader', styleUrl: 'lx-skeleton-loader.scss', shadow: true })
export class LxSkeletonLoader {
  /** Adds space around the content. */
  @Prop() padding?: boolean;
  /** Details below the title: "policy" for two lines, "claim" for a line and the steps of a claim; any other value for one line. */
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
