import { Component, Event, EventEmitter, Prop, h } from '@stencil/core';
import { iconUrl } from '../../shared/icons';
import { chosen } from '../../shared/toggled';
import { words } from '../../shared/words';

export interface NavigationItem {
  /** File name of a PNG icon, without its extension. */
  icon: string;
  text: string;
  /** Any value; sent with the event `destination`. */
  destination: unknown;
  /** Whether the item was chosen last; the element updates this flag. */
  highlighted?: boolean;
}

/** The bar at the foot of a phone's screen, with one icon for each part of the app. */
@Component({ tag: 'lx-bottom-navigation-bar', styleUrl: 'lx-bottom-navigation-bar.scss', shadow: true })
export class LxBottomNavigationBar {
  @Prop({ mutable: true }) navigationItems: NavigationItem[] = [];

  @Event() destination!: EventEmitter<{ destination: unknown; index: number }>;

  private choose(index: number) {
    this.navigationItems = chosen(this.navigationItems, index, 'highlighted');
    this.destination.emit({ destination: this.navigationItems[index].destination, index });
  }

  render() {
    return (
      <nav aria-label={words.sections}>
        {this.navigationItems?.map(({ icon, text, highlighted }, at) => (
          <button type="button" aria-current={highlighted ? 'page' : undefined} onClick={() => this.choose(at)}>
            <img src={iconUrl(icon, '.png')} alt="" />
            <span>{text}</span>
          </button>
        ))}
      </nav>
    );
  }
}
