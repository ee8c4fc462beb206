/** What an ad is opened with. */
export const adButton = <const Place extends object>(place: Place) =>
  ({
    type: 'Box',
    props: { var: 'Click', width: 110, height: 35, bgColor: '#000000', mouseEnabled: true, ...place },
    child: [
      { type: 'Box', props: { left: 2, right: 2, top: 2, bottom: 2, bgColor: '#12c9e1' } },
      {
        type: 'Label',
        props: {
          var: 'Clicklabel',
          text: '查看详情',
          fontSize: 20,
          bold: true,
          color: '#000000',
          centerX: 0,
          centerY: 0,
        },
      },
    ],
  }) as const;
