import { randomBytes, scrypt, timingSafeEqual } from 'node:crypto';

/** "salt.hash" in base64url. */
export type PasswordHash = string;

const LENGTH = 32;

const derive = (password: string, salt: Buffer) =>
  new Promise<Buffer>((resolve, reject) =>
    scrypt(password.normalize(), salt, LENGTH, (error, key) => (error ? reject(error) : resolve(key))),
  );

export async function hashPassword(password: string): Promise<PasswordHash> {
  const salt = randomBytes(16);
  return `${salt.toString('base64url')}.${(await derive(password, salt)).toString('base64url')}`;
}

export async function isPassword(password: string, hash: PasswordHash) {
  const [salt = '', key = ''] = hash.split('.').map((part) => Buffer.from(part, 'base64url'));
  return Buffer.isBuffer(salt) && Buffer.isBuffer(key) && timingSafeEqual(await derive(password, salt), key);
}
