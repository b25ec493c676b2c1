export function isValidCaptcha(token: string | undefined): boolean {
  return /^\d{6}[1-9]\d{3}$/.test(token ?? '');
}
