import { i18nLabel } from '#i18n/i18nLabel';
import { prefab } from '#prefab/kit/index';
import { part } from '#prefab/Spec';

/** Shows how long the player may stay at the table without firing. */
export default prefab(null, ({ Countdown, Row, Text }) => (
  <Row gap={10} fit y={-66}>
    <Text size={26} parts={[part(i18nLabel, { string: 'game_1452', extra: ':' })]} />
    <Countdown string="60s" size={30} color={0xff5a4a} />
  </Row>
));
