/** Stands in for the embeddable panorama: the same drawn street at every position. */
export const STREET_VIEW_PAGE = `<!doctype html>
<title>Street view</title>
<body style="margin:0;overflow:hidden">
<svg viewBox="0 0 800 800" preserveAspectRatio="xMidYMid slice" style="width:100vw;height:100vh">
  <path d="M0 0h800v400H0z" fill="#BFDDF2"/>
  <path d="M0 400h800v400H0z" fill="#A9C79A"/>
  <path d="M0 120l250 170v150L0 540zM800 170L540 310v128l260 92z" fill="#D9C9B4"/>
  <path d="M250 320l90 40v52l-90 28zM540 335l-75 35v43l75 25z" fill="#B9A58F"/>
  <path d="M385 400h30l385 330v70H0v-70z" fill="#6B7278"/>
  <path d="M399 410h2l1 30h-4zM397 470h6l2 70h-10zM394 590h12l4 150h-20z" fill="#FFF"/>
</svg>`;
