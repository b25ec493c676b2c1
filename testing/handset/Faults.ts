import { type Bundle, symbolicate } from './builds';

/** What has gone wrong in one launch, each fault once. */
export class Faults {
  private readonly byHeadline = new Map<string, string>();
  private readonly onRejection = (reason: unknown) => this.add('Unhandled rejection', reason);

  constructor(private readonly bundle: Bundle) {
    process.on('unhandledRejection', this.onRejection);
  }

  add(kind: string, error: unknown): void {
    const text = `${kind}: ${Object(error).stack ?? error}`;
    const [headline = ''] = text.split('\n');
    if (!this.byHeadline.has(headline)) this.byHeadline.set(headline, text);
  }

  /** Stops watching, and lists them. */
  close(): string[] {
    process.off('unhandledRejection', this.onRejection);
    return symbolicate(this.bundle, [...this.byHeadline.values()]);
  }
}
