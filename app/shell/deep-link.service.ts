import { Injectable, inject } from '@angular/core';
import { NavigationEnd, Router } from '@angular/router';
import { filter, firstValueFrom } from 'rxjs';
import { AuthenticationService } from 'app/authentication/state/authentication.service';
import { EnvironmentService } from 'app/core/environment/environment.service';
import { ModalService } from 'app/core/modals/modal.service';
import { PLATFORM } from 'app/core/platform/platform-port';
import { CustomerStorageService } from 'app/core/storage/customer-storage.service';
import { TelemetryService } from 'app/core/telemetry/telemetry.service';

/** Follows the links that open the phone app: "setenv?env=rec" proposes other back ends, "goToPage?pagePath=accueil" opens a page. */
@Injectable({ providedIn: 'root' })
export class DeepLinkService {
  private readonly app = inject(PLATFORM).app;
  private readonly authentication = inject(AuthenticationService);
  private readonly environment = inject(EnvironmentService);
  private readonly kept = inject(CustomerStorageService);
  private readonly modals = inject(ModalService);
  private readonly router = inject(Router);
  private readonly telemetry = inject(TelemetryService);

  /** Called once when the phone app starts. The phone keeps the link that has opened the app until there is a listener. */
  initDeepLink(): void {
    this.app.onUrlOpen((url) => void this.handleDeepLink(url));
  }

  async handleDeepLink(url: string): Promise<void> {
    const { pathname, searchParams } = parseDeepLinkUrl(url);
    const [env, pagePath] = [searchParams.get('env'), searchParams.get('pagePath')];
    if (pathname === 'setenv' && env) await this.offerEnvironment(env.toLowerCase());
    if (pathname === 'goToPage' && pagePath) await this.openPage(pagePath);
  }

  /** A link to the confirmation of a request confirms nothing, not even after a login. */
  private async openPage(path: string): Promise<void> {
    await this.router.navigateByUrl(path);
    this.kept.forgetEnd(this.router.parseUrl(path).toString());
  }

  /**
   * Asks the customer before other back ends are used. Such links are meant for testers, but any web page can show one to a customer, whose
   * password would then go to those back ends.
   */
  private async offerEnvironment(name: string): Promise<void> {
    if (!this.environment.isKnown(name)) return;
    // The link may have started the app. Waits for the first page, as its navigation would close the question.
    if (!this.router.lastSuccessfulNavigation()) await firstValueFrom(this.router.events.pipe(filter((e) => e instanceof NavigationEnd)));
    const { role } = await this.modals.openText({
      title: 'app.environment.change.title',
      paragraphs: ['app.environment.change.text'],
      values: { name },
      buttons: [
        { text: 'app.environment.change.stay', role: 'close' },
        { text: 'app.environment.change.confirm', role: 'confirm' },
      ],
    });
    if (role === 'confirm') await this.switchEnvironment(name);
  }

  /** If the environment's file can't be loaded, nothing changes and the customer stays logged in. */
  private async switchEnvironment(name: string): Promise<void> {
    try {
      await this.environment.loadEnvironmentFromAssets(name);
    } catch (error) {
      this.telemetry.trackError('deep-link.service', '1', 'Error when switching the environment', error);
      return;
    }
    await this.authentication.changeUser();
  }
}

/**
 * Parses a link by its own rules: nothing is decoded, as the path of a page is written as in a browser's URL. If a name occurs twice, the
 * later value counts.
 */
function parseDeepLinkUrl(url: string): { pathname?: string; searchParams: Map<string, string | undefined> } {
  const [, pathname, search = ''] = /^.*?:\/\/([^?]*)\??(.*)$/.exec(url) ?? [];
  const pairs = search.split('&').map((pair) => pair.split('='));
  return { pathname, searchParams: new Map(pairs.map(([name, value]) => [name, value])) };
}
