/*
 * Shows the page element that belongs to the current URL by giving the router one route per entry
 * of `PAGES`. An entry's key becomes the end of the address and its value the tag to render, so a
 * new page needs an entry here and a definition of its element in the surrounding page.
 */
import { Component, h } from '@stencil/core';
import '@stencil/router';
import { DesignSystemEnvironment } from '../../shared/settings';

/** The pages of the showcase, by their path below "/ui-showcase/". The page that contains `lx-app` has to define these elements. */
const PAGES = {
  'agent-hub': 'agent-hub-page',
  'bottom-bars': 'bottom-bars-page',
  buttons: 'buttons-page',
  cards: 'cards-page',
  'cards-2': 'cards-2-page',
  'chat-components': 'chat-components-page',
  checkboxes: 'checkbox-page',
  dividers: 'dividers-page',
  forms: 'form-page',
  graphs: 'graphs-page',
  headers: 'headers-page',
  inputs: 'inputs-page',
  'list-items': 'list-items-page',
  'list-items-2': 'list-items-2-page',
  loaders: 'loaders-page',
  messages: 'messages-page',
  maps: 'map-page',
  notifications: 'notification-page',
  'notifications-extra': 'notification-ext-page',
  pickers: 'picker-page',
  'search-filtering': 'search-filtering-page',
  steps: 'steps-page',
  toolbar: 'toolbar-page',
  'vehicle-damage': 'vehicle-damage-page',
  'profile-components': 'profile-components-page',
  'skeleton-loader': 'skeleton-loader-page',
};

/** The frame of the showcase; shows the page of the current URL. */
@Component({ tag: 'lx-app', styleUrl: 'lx-app.scss' })
export class LxApp {
  render() {
    const { basePathWeb } = DesignSystemEnvironment;
    // Routes are tried in their order, and the switch shows the first match. The two names of an
    // entry may differ: `checkboxes` gives the address `/ui-showcase/checkboxes` below the base
    // path, and renders `checkbox-page`.
    return (
      <stencil-router>
        <stencil-route-switch scrollTopOffset={0}>
          <stencil-route url={`${basePathWeb}/test-page`} component="test-page" exact />
          <stencil-route url={`${basePathWeb}/test-page`} component="test-page" />
          {Object.entries(PAGES).map(([address, page]) => (
            <stencil-route url={`${basePathWeb}/ui-showcase/${address}`} component={page} />
          ))}
        </stencil-route-switch>
      </stencil-router>
    );
  }
}
