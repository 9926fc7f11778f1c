import { colours } from './colours.ts';

/** Objects that the flat drawings lack, in the same hand and on the same 32 by 32 ground. */
export const own: Record<string, string> = {
  shop: `
    <path d="M5 13h22v14a1.5 1.5 0 0 1-1.5 1.5h-19A1.5 1.5 0 0 1 5 27z" fill="#FFD59E"/>
    <path d="M5 13h22v4H5z" fill="#E6A75C"/><path d="M4 27.5h24v1.5H4z" fill="#C77F3A"/>
    <path d="M8 19h7v9.5H8z" fill="${colours.navy}"/><circle cx="13.4" cy="24" r=".7" fill="${colours.amber}"/>
    <path d="M17.5 19h7a.8.8 0 0 1 .8.8v4.4a.8.8 0 0 1-.8.8h-7a.8.8 0 0 1-.8-.8v-4.4a.8.8 0 0 1 .8-.8z" fill="#7BCBE0"/>
    <path d="M5.5 4h21L30 12.5a3.1 3.1 0 0 1-5.6 1.6 3.4 3.4 0 0 1-5.6 0 3.4 3.4 0 0 1-5.6 0 3.4 3.4 0 0 1-5.6 0A3.1 3.1 0 0 1 2 12.5z" fill="#fff"/>
    <path d="M5.5 4h4.3l-2.2 10.1A3.1 3.1 0 0 1 2 12.5zM14 4h4l.8 10.1a3.4 3.4 0 0 1-5.6 0zM22.2 4h4.3L30 12.5a3.1 3.1 0 0 1-5.6 1.6z" fill="${colours.teal}"/>
    <path d="M5 3h22v2H5z" fill="${colours.navy}"/>`,
  rupiah: `
    <circle cx="16" cy="16" r="14" fill="#F9C23C"/><circle cx="16" cy="16" r="10.8" fill="#E19747"/>
    <circle cx="16" cy="16" r="9.6" fill="#FFD76A"/>
    <text x="16" y="20.3" font-family="Ubuntu" font-weight="700" font-size="11.5" text-anchor="middle" fill="#A85B12">Rp</text>`,
  banknotes: `
    <rect x="3" y="6" width="26" height="15" rx="2" fill="#12875A"/><rect x="2" y="10" width="28" height="16" rx="2" fill="#25B47E"/>
    <rect x="4.2" y="12.2" width="23.6" height="11.6" rx="1" fill="none" stroke="#A8EBCB" stroke-width="1"/>
    <circle cx="16" cy="18" r="4.6" fill="#A8EBCB"/>
    <text x="16" y="20.2" font-family="Ubuntu" font-weight="700" font-size="5.6" text-anchor="middle" fill="#12875A">Rp</text>`,
  wallet: `
    <path d="M5 8.5 22.5 4A2 2 0 0 1 25 6v5H5z" fill="#25B47E"/>
    <rect x="2.5" y="8" width="26" height="20" rx="3" fill="${colours.navy}"/>
    <path d="M2.5 11a3 3 0 0 1 3-3h20a3 3 0 0 1 3 3v2h-26z" fill="#1D3B80"/>
    <rect x="20" y="15" width="10.5" height="7" rx="2" fill="${colours.teal}"/><circle cx="23.8" cy="18.5" r="1.5" fill="#fff"/>`,
  phone: `
    <rect x="8" y="2" width="16" height="28" rx="3" fill="${colours.navy}"/><rect x="9.5" y="4.5" width="13" height="22" rx="1" fill="#E1F3F6"/>
    <rect x="11" y="6.5" width="10" height="5.5" rx="1" fill="${colours.teal}"/><rect x="11" y="13.5" width="4.5" height="5" rx="1" fill="${colours.orange}"/>
    <rect x="16.5" y="13.5" width="4.5" height="5" rx="1" fill="#7BCBE0"/><rect x="11" y="20" width="10" height="1.6" rx=".8" fill="#9BA3BA"/>
    <rect x="11" y="22.8" width="6.5" height="1.6" rx=".8" fill="#C7CCDB"/><rect x="14" y="27.7" width="4" height="1" rx=".5" fill="#9BA3BA"/>`,
  bubble: `
    <path d="M5 5h22a3 3 0 0 1 3 3v12a3 3 0 0 1-3 3H14l-6.5 5.5V23H5a3 3 0 0 1-3-3V8a3 3 0 0 1 3-3z" fill="${colours.teal}"/>
    <g fill="#fff"><circle cx="10" cy="14" r="2"/><circle cx="16" cy="14" r="2"/><circle cx="22" cy="14" r="2"/></g>`,
  reply: `
    <path d="M27 5H5a3 3 0 0 0-3 3v12a3 3 0 0 0 3 3h13l6.5 5.5V23H27a3 3 0 0 0 3-3V8a3 3 0 0 0-3-3z" fill="${colours.orange}"/>
    <path d="M8 11.5h16M8 16.5h10" stroke="#fff" stroke-width="2.4" stroke-linecap="round"/>`,
  pin: `
    <path d="M16 2a10 10 0 0 0-10 10c0 7.2 8 15 9.3 16.4a1 1 0 0 0 1.4 0C18 27 26 19.2 26 12A10 10 0 0 0 16 2z" fill="${colours.red}"/>
    <path d="M16 2v26.7a1 1 0 0 0 .7-.3C18 27 26 19.2 26 12A10 10 0 0 0 16 2z" fill="#B81408"/><circle cx="16" cy="12" r="4.2" fill="#fff"/>`,
  person: `
    <circle cx="16" cy="12" r="5.6" fill="${colours.teal}"/><path d="M5 30a11 11 0 0 1 22 0z" fill="${colours.teal}"/>`,
};
