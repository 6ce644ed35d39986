import { Component, Event, EventEmitter, Prop, h } from '@stencil/core';
import { platform } from '../../shared/platform';
import { words } from '../../shared/words';

const arrow = (direction: 'back' | 'forward') => <lx-ionicon name={`ios-arrow-${direction}`} size="12px" />;

/** Where the page stands among those above it, and the ways back to them. */
@Component({ tag: 'lx-breadcrumbs', styleUrl: 'lx-breadcrumbs.scss', shadow: true })
export class LxBreadcrumbs {
  /** The names of the pages, from the top one to the present one; a single one is not shown. */
  @Prop() breadcrumbs: string[] = [];
  /** Text of the link to the page before, on large screens. */
  @Prop() backLabel = 'Back';
  /** Shows the trail on phones, too. */
  @Prop() isBreadcrumbDevice?: boolean;

  /** The page before is wanted. */
  @Event() goBack!: EventEmitter<void>;
  /** A page above is wanted; the detail is its place, from 0. */
  @Event() goBackTo!: EventEmitter<number>;

  private readonly isWeb = platform.browser();

  private renderCrumb(at: number, tap: () => unknown = () => this.goBackTo.emit(at)) {
    const name = this.breadcrumbs[at];
    return at === this.breadcrumbs.length - 1 ? (
      <span class="crumb last" aria-current="page">
        {name}
      </span>
    ) : (
      <button type="button" class="crumb" onClick={tap}>
        {name}
      </button>
    );
  }

  render() {
    const last = (this.breadcrumbs?.length ?? 0) - 1;
    if (last < 1 || !(this.isWeb || this.isBreadcrumbDevice)) return;
    return (
      <nav aria-label={words.breadcrumbs}>
        <lx-responsive breakpoints={['L', 'XL']}>
          <div class="trail whole">
            <button type="button" class="back" onClick={() => this.goBack.emit()}>
              {arrow('back')}
              {this.backLabel}
            </button>
            <slot>
              {this.renderCrumb(0)}
              {arrow('forward')}
            </slot>
            {this.breadcrumbs.slice(1).map((_, at) => [this.renderCrumb(at + 1), at + 1 < last && arrow('forward')])}
          </div>
        </lx-responsive>
        <lx-responsive breakpoints={['S', 'M']}>
          <div class="trail">
            {arrow('back')}
            {this.renderCrumb(last - 1, last === 1 ? () => this.goBack.emit() : undefined)}
            <span aria-hidden="true">|</span>
            {this.renderCrumb(last)}
          </div>
        </lx-responsive>
      </nav>
    );
  }
}
