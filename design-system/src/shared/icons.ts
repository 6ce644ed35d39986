import { DesignSystemEnvironment } from './settings';

/** The address of an icon or picture of the icons folder; "" for no name, so that no image is asked for. */
export const iconUrl = (name: string | undefined, extension = '.svg'): string =>
  name ? `${DesignSystemEnvironment.assetsBasePath}/img/icons/${name}${extension}` : '';
