import { randomUUID } from 'node:crypto';
import { accountOf } from './call';

/**
 * Pays for goods on the payment page. The server's director must be on. With `order`, pays for an older order once more. Returns false if
 * nothing was charged.
 */
export async function buy(port: number, who: string, goods: number, order: string = randomUUID()): Promise<boolean> {
  const { id: user } = await accountOf(port, who);
  const body = new URLSearchParams({ user, goods: `${goods}`, language: 'en', order, result: 'pay' });
  const page = await fetch(`http://127.0.0.1:${port}/pay`, { method: 'POST', body });
  return (await page.text()).includes('Paid');
}
