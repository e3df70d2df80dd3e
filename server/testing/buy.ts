import { randomUUID } from 'node:crypto';
import { direct } from './call';

/** Pays for goods, or once more for an order, on the page, with the server's director on. False when nothing was charged. */
export async function buy(port: number, who: string, goods: number, order: string = randomUUID()): Promise<boolean> {
  const { id: user } = JSON.parse((await direct(port, 'account', { who })).reply);
  const body = new URLSearchParams({ user, goods: `${goods}`, language: 'en', order, result: 'pay' });
  const page = await fetch(`http://127.0.0.1:${port}/pay`, { method: 'POST', body });
  return (await page.text()).includes('Paid');
}
