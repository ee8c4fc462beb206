/** The small way out of an offer, below its buttons. */
export const declineLink = <const Name extends string>(name: Name, text = '不了,谢谢') =>
  ({
    type: 'Label',
    props: {
      var: name,
      text,
      fontSize: 22,
      color: '#68788c',
      underline: true,
      underlineColor: '#68788c',
      padding: '8,24,8,24',
      centerX: 0,
      bottom: 26,
      mouseEnabled: true,
    },
  }) as const;
