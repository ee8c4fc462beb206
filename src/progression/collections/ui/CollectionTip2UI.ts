import { defineLayout } from '../../../engine';
import { collectionTip } from './collectionTip';

/** A page that is still to be found. */
export const CollectionTip2UI = defineLayout(
  'CollectionTip2UI',
  collectionTip(130, { text: '未激活', color: '#ff7a68' }, []),
);
