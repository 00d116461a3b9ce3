export const ROOT: string;
export function installPackages(): void;
export function installBrowser(): string;
export function build(brand: string, platform: string, page?: string, ...flags: string[]): Promise<string>;
