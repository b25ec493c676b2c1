/*
 * Listens to a browser context and gathers faults, console errors and all console text as they
 * happen. `findings` then turns them into lines of text, once it has the sandbox's record of
 * requests. Events are not replayed, so `watch` has to come before the pages do anything.
 */
import type { BrowserContext } from '@playwright/test';
import type { Sandbox } from '@sandbox/index';

const LOOPBACK = /^(data:|blob:|about:|(http|ws):\/\/127\.0\.0\.1:)/;
/** How an error boundary logs. No pattern of `expectErrors` excuses it. */
const RENDER_ERROR = 'Caught a render error';

/** Collects what fails every journey: uncaught and render errors, console errors, requests off loopback and leaked tokens. */
export class Watchdog {
  /** Only for the journey that tries the boundaries. */
  allowsRenderErrors = false;
  /**
   * Reported whatever `expectErrors` was given, unlike the console errors.
   */
  private readonly faults: string[] = [];
  private readonly consoleErrors: string[] = [];
  private readonly logged: string[] = [];
  private readonly expected: RegExp[] = [];

  watch(context: BrowserContext): void {
    context.on('weberror', (event) => this.faults.push(`Uncaught: ${event.error().stack ?? event.error().message}`));
    context.on('request', (request) => {
      if (!LOOPBACK.test(request.url())) this.faults.push(`Request off loopback: ${request.url()}`);
    });
    context.on('console', (message) => {
      // Messages of every type are kept, because a token may leak through a plain log too.
      this.logged.push(message.text());
      if (message.text().startsWith(RENDER_ERROR) && !this.allowsRenderErrors) this.faults.push(message.text());
      else if (message.type() === 'error') this.consoleErrors.push(`${message.text()} (${message.location().url})`);
    });
  }

  expectErrors(...patterns: RegExp[]): void {
    // Patterns are applied only in `findings`, so they may be added after the error was logged.
    this.expected.push(...patterns);
  }

  findings({ requests }: Sandbox): string[] {
    const outside = requests.filter(({ origin }) => origin === 'outside').map((request) => JSON.stringify(request));
    // Collects each token sent to the service once; one shorter than 20 characters is ignored.
    const tokens = new Set(
      requests.flatMap(({ origin, headers }) =>
        origin === 'service' ? (/^Bearer (\S{20,})/.exec(headers.authorization ?? '')?.[1] ?? []) : [],
      ),
    );
    // A token belongs only in requests to the service, so finding it in an outside request or a
    // console message is a leak.
    const leaks = [...outside, ...this.logged].filter((text) => [...tokens].some((token) => text.includes(token)));

    return [
      ...this.faults,
      ...this.consoleErrors
        .filter((error) => !this.expected.some((pattern) => pattern.test(error)))
        .map((error) => `Console error: ${error}`),
      ...leaks.map((text) => `Leaked token: ${text}`),
    ];
  }
}
