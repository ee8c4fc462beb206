import { defineLayout } from '../../../engine';
import { collectionTip } from './collectionTip';

/** A page that was read, with its text. */
export const CollectionTip1UI = defineLayout(
  'CollectionTip1UI',
  collectionTip(300, { text: '已激活', color: '#7fe06a' }, [
    {
      type: 'Panel',
      props: { var: 'desPanel', left: 24, right: 24, top: 124, height: 156, scrollable: true, mouseEnabled: true },
      child: [
        {
          type: 'Label',
          props: { var: 'desLabel', fontSize: 22, color: '#ffffff', wordWrap: true, leading: 6, width: 452 },
        },
      ],
    },
  ]),
);
