import { palettes } from '../../../foundation/theme/palettes';
import { config } from '../../../platform/app/config';

/** What the setting LIVE_CHAT says of the service whose agents answer. */
type Deployment = {
  /** The organisation's own copy of the service's script, version 5.0. */
  scriptUrl: string;
  /** What that script calls its object in the page. */
  object: string;
  /** Where the service is reached when the object is there already. */
  serviceUrl: string;
  siteUrl: string;
  communityUrl: string;
  organisationId: string;
  deploymentName: string;
  deploymentId: string;
  buttonId: string;
  contentUrl: string;
  agentUrl: string;
  developerName: string;
};

const { scriptUrl, object, serviceUrl, ...deployment } = JSON.parse(
  config('LIVE_CHAT') || '{}',
) as Partial<Deployment>;

/** What is asked before the talk, and the field of its transcript that keeps the answer. */
const QUESTIONS = {
  'First Name': 'Pre_chat_First_Name__c',
  'Last Name': 'Pre_chat_Last_Name__c',
  Email: 'Pre_chat_Email__c',
  Mobile: 'Pre_chat_Mobile__c',
  Subject: 'Pre_chat_Subject__c',
  'Category (VornaUMKM)': 'Pre_chat_Category_Product__c',
};

const widget = {
  ...deployment,
  showsHelpButton: true,
  language: 'en',
  features: ['live-agent'],
  entryFeature: 'live-agent',
  hasOfflineSupport: false,
  questions: Object.entries(QUESTIONS).map(([label, field]) => ({
    label,
    transcriptFields: [field],
  })),
};

/** As a script of a page takes it: no text in it can end the script. */
const literal = (value: unknown) =>
  JSON.stringify(value ?? null).replaceAll('<', String.raw`\u003c`);

const brand = palettes.default.secondary;

/** A page on which the seller can talk to an agent. */
export const LiveChatJS = `<!doctype html>
<html lang="en">
  <head>
    <meta charset="utf-8" />
    <meta name="viewport" content="width=device-width, initial-scale=1, minimum-scale=1" />
    <title>Live Chat</title>
    <style>
      button { background-color: ${brand}; font-family: sans-serif; }
      button:focus { outline: 1px solid ${brand}; }
    </style>
  </head>
  <body>
    <script>
      (function (name, widget) {
        function start(baseUrl) {
          window[name].init(Object.assign({ baseUrl: baseUrl }, widget));
        }
        if (window[name]) {
          start(${literal(serviceUrl)});
          return;
        }
        var script = document.createElement('script');
        script.src = ${literal(scriptUrl)};
        script.onload = function () { start(null); };
        document.body.appendChild(script);
      })(${literal(object)}, ${literal(widget)});
    </script>
  </body>
</html>`;
