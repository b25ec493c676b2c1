import { serviceTime } from './serviceTime';

/**
 * The convention shared with the service: its time in seconds, modulo 900,000, plus 100,000.
 * That is always six digits, and the service accepts it within a few minutes of its own clock.
 */
function timePart(serviceSeconds: number): number {
  return (serviceSeconds % 900_000) + 100_000;
}

/** A fresh value for the "Captcha-Token" header: six digits from the service's clock, then four random ones. */
export async function getCaptcha(): Promise<string> {
  const random = 1000 + Math.floor(Math.random() * 9000);
  return `${timePart(Math.floor((await serviceTime()) / 1000))}${random}`;
}

/** A header with a fresh captcha token, to pass to a request as its `extraHeaders`. */
export async function captchaHeaders(): Promise<{ 'Captcha-Token': string }> {
  return { 'Captcha-Token': await getCaptcha() };
}
