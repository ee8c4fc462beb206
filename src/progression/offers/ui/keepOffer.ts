import { claimButtons, DECLINE_RIGHT } from '../../../windows/ui/claimButtons';
import { closeButton } from '../../../windows/ui/closeButton';
import { popup } from '../../../windows/ui/popup';

/** Offers to keep for good what the opening has lent. */
export const keepOffer = (look: { picture: string; tag: string; praise: string }) =>
  popup({ width: 775, height: 520, centerY: -30 }, [
    { type: 'Image', props: { skin: 'subpkg/forever/ui_yjhd_1.png', centerX: 0, top: -30 } },
    {
      type: 'Image',
      props: { skin: look.picture, centerX: 0, top: 50 },
      child: [
        { type: 'Image', props: { skin: look.tag, right: -14, top: 14 } },
        {
          type: 'Label',
          props: {
            text: look.praise,
            fontSize: 32,
            bold: true,
            color: '#e0302a',
            stroke: 5,
            strokeColor: '#ffffff',
            centerX: 0,
            bottom: 12,
          },
        },
      ],
    },
    {
      type: 'Label',
      props: {
        var: 'timeLabel',
        fontSize: 28,
        bold: true,
        color: '#e07810',
        align: 'center',
        width: 400,
        leading: 4,
        centerX: 0,
        top: 276,
      },
    },
    ...claimButtons({ claim: 'bingoBtn', decline: 'thanksBtn1', small: 'thanksBtn' }, '领取', DECLINE_RIGHT),
    closeButton('backBtn'),
  ]);
