import { Component, Event, EventEmitter, Prop, h } from '@stencil/core';
import { platform } from '../../shared/platform';
import { words } from '../../shared/words';

const arrow = (direction: 'back' | 'forward') => <lx-ionicon name={`ios-arrow-${direction}`} size="12px" />;

/** The path from the top page to the current one, with links back to the pages above. */
@Component({ tag: 'lx-breadcrumbs', styleUrl: 'lx-breadcrumbs.scss', shadow: true })
export class LxBreadcrumbs {
  /** Names of the pages, from the top one to the current one. A single name is not shown. */
  @Prop() breadcrumbs: string[] = [];
  /** Text of the link to the previous page, on large screens. */
  @Prop() backLabel = 'Back';
  /** Shows the breadcrumbs on phones and tablets, too. */
  @Prop() isBreadcrumbDevice?: boolean;

  /** The link to the previous page was tapped. On small screens, also sent for the top page if there is no other page above. */
  @Event() goBack!: EventEmitter<void>;
  /** The link to a page above was tapped, and `goBack` isn't sent for it; the detail is the page's index in `breadcrumbs`. */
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
