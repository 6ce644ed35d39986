import { DesignSystemEnvironment } from './settings';

/** Returns the URL of a file in the icons folder, or "" if there is no name, so that no image is requested. */
export const iconUrl = (name: string | undefined, extension = '.svg'): string =>
  name ? `${DesignSystemEnvironment.assetsBasePath}/img/icons/${name}${extension}` : '';
